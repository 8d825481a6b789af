// npm run browser -- [tests/fans.test.ts …]: runs these files of tests, or all, in a few processes. Each opens one
// browser and takes the next file when it is done with one: a browser and a process for each file took half as long again.
import { fork } from 'node:child_process'
import { readdirSync, statSync } from 'node:fs'
import { availableParallelism } from 'node:os'

const all = readdirSync('tests', { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.test.ts'))
const files = process.argv.length > 2 ? process.argv.slice(2) : all.map((name) => `tests/${name}`)
// The last ones should be short, so that all processes end together.
files.sort((a, b) => statSync(b).size - statSync(a).size)

const reporter = process.stdout.isTTY ? 'spec' : 'tap'
/** Told last, where one looks first. */
const failures: string[] = []
process.once('beforeExit', () => process.stdout.write(failures.join('')))

// Each keeps more than one core busy. More of them end no sooner, and the page of each is so slow that its test gives up.
for (let free = Math.min(files.length, Math.ceil(availableParallelism() * 0.6)); free > 0; free--) {
  const worker = fork('tests/worker.ts', { execArgv: ['--import', 'tsx', `--test-reporter=${reporter}`], silent: true })
  let output = ''
  const tell = () => {
    if (/^(not ok|✖)/m.test(output)) failures.push(output)
    else process.stdout.write(output)
    output = ''
  }
  for (const stream of [worker.stdout!, worker.stderr!])
    stream.setEncoding('utf8').on('data', (text) => (output += text))
  worker.on('message', () => {
    tell() // whole files: lines of several processes would mix
    worker.send({ file: files.shift() })
  })
  worker.on('close', (code) => {
    tell()
    if (code !== 0) process.exitCode = 1
  })
}
