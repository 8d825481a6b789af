// Runs the npm scripts whose names begin with one of these words side by side: `together.ts check: unit`.
// What takes longest should come first. The first that fails ends all.
// Each one's output is shown whole once it ends. In a terminal only that of a failed one is, without the tests that have
// passed, and the last line tells what still runs.
import { spawn, type ChildProcess } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { scripts } from '../package.json'

const words = process.argv.slice(2)
const waiting = words.flatMap((word) => Object.entries(scripts).filter(([name]) => name.startsWith(word)))
const running = new Map<ChildProcess, { name: string; output: string }>()

const { isTTY } = process.stdout
const CLEARED = isTTY ? '\r\x1b[K' : ''
const PASSED_TEST = /^# Subtest: .*\nok [^]*?\n {2}\.\.\.\n/gm
const secondsSince = (start: number) => Math.round((Date.now() - start) / 1000)

function end(code: number) {
  // Each leads a group of its own, so that what it has started ends with it.
  for (const { pid } of running.keys())
    try {
      process.kill(-pid!)
    } catch {} // it has just ended by itself
  process.exit(code)
}
process.on('SIGINT', () => end(130)).on('SIGTERM', () => end(143))

function next() {
  const [name, command] = waiting.shift() ?? []
  if (!name || !command) return
  const start = Date.now()
  const child = spawn(command, { shell: true, detached: true, stdio: ['ignore', 'pipe', 'pipe'] })
  const step = { name, output: '' }
  running.set(child, step)
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding('utf8').on('data', (text) => (step.output += text))
  child.on('close', (code) => {
    running.delete(child)
    const hasFailed = code !== 0
    console.log(`${CLEARED}== ${name} ${hasFailed ? 'FAILED' : 'passed'} after ${secondsSince(start)} s`)
    if (hasFailed || !isTTY) console.log(`${(isTTY ? step.output.replace(PASSED_TEST, '') : step.output).trim()}\n`)
    if (hasFailed) return void process.stdout.write('', () => end(1)) // else a pipe would lose the end
    next()
  })
}

/** Of tests it also tells how many have passed. */
function tellProgress(start: number) {
  const steps = [...running.values()].map(({ name, output }) => {
    const passed = output.match(/^ok /gm)?.length
    return passed ? `${name} (${passed} tests)` : name
  })
  const line = `${secondsSince(start)} s: ${steps.join(', ')}`
  process.stdout.write(CLEARED + line.slice(0, process.stdout.columns - 1))
}

console.log(`Side by side: ${waiting.map(([name]) => name).join(', ')}`)
for (let cores = availableParallelism(); cores > 0; cores -= 1.5) next() // most take more than one, and a lot of memory
if (isTTY) setInterval(tellProgress, 1000, Date.now()).unref()
