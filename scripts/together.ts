// Runs the npm scripts whose names begin with one of these words side by side: `together.ts check: unit`.
// What takes longest should come first.
// Each one's output is shown whole once it ends. The first that fails ends all.
import { spawn, type ChildProcess } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { scripts } from '../package.json'

const words = process.argv.slice(2)
const waiting = words.flatMap((word) => Object.entries(scripts).filter(([name]) => name.startsWith(word)))
const running = new Set<ChildProcess>()

function end(code: number) {
  // Each leads a group of its own, so that what it has started ends with it.
  for (const { pid } of running)
    try {
      process.kill(-pid!)
    } catch {} // it has just ended by itself
  process.exit(code)
}
process.on('SIGINT', () => end(130)).on('SIGTERM', () => end(143))

function next() {
  const [name, command] = waiting.shift() ?? []
  if (!command) return
  const start = Date.now()
  const step = spawn(command, { shell: true, detached: true, stdio: ['ignore', 'pipe', 'pipe'] })
  running.add(step)
  let output = ''
  for (const stream of [step.stdout, step.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text))
  step.on('close', (code) => {
    running.delete(step)
    const seconds = Math.round((Date.now() - start) / 1000)
    console.log(`\n== ${name} ${code === 0 ? 'passed' : 'FAILED'} after ${seconds} s\n${output.trim()}`)
    if (code !== 0) end(1)
    next()
  })
}

console.log(`Side by side: ${waiting.map(([name]) => name).join(', ')}`)
for (let cores = availableParallelism(); cores > 0; cores -= 1.5) next() // most take more than one, and a lot of memory
