import { readdirSync } from 'node:fs'
import type { Operation } from '@/api/client/operation'
import { handlerOf } from '../server/answers'
import '../server/app'

/** Lists how many operations each table has, and how many of them this server answers. */
async function list() {
  const total = { operations: 0, answered: 0 }
  const rows: Record<string, typeof total> = {}
  for (const file of readdirSync('src/api').filter((name) => name.endsWith('Api.ts'))) {
    const tables: Record<string, Record<string, Operation | string>> = await import(`../src/api/${file}`)
    for (const [name, table] of Object.entries(tables)) {
      const paths = Object.values(table).flatMap((row) => (typeof row === 'string' ? [] : row.path))
      rows[name] = { operations: paths.length, answered: paths.filter(handlerOf).length }
      total.operations += rows[name].operations
      total.answered += rows[name].answered
    }
  }
  console.table({ ...rows, total })
}

void list()
