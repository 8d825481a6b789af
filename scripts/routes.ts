import { readdirSync } from 'node:fs'
import type { Route } from '../src/router/routes'

/** Lists how many screens each line has and how many of them are built. */
async function list() {
  const total = { screens: 0, built: 0 }
  const rows: Record<string, typeof total> = {}
  for (const entry of readdirSync('src/Views', { withFileTypes: true })) {
    if (!entry.isDirectory()) continue
    const line = entry.name
    const tables: Record<string, Record<string, Route>> = await import(`../src/Views/${line}/routes.ts`)
    const routes = Object.values(tables).flatMap((table) => Object.values(table))
    rows[line] = { screens: routes.length, built: routes.filter(({ screen }) => screen).length }
    total.screens += rows[line].screens
    total.built += rows[line].built
  }
  console.table({ ...rows, total })
}

void list()
