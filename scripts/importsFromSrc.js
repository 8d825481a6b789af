const { posix, relative } = require('node:path')

/** A folder of src, or a line of src/Views. */
const roomOf = (path) => /^src\/(Views\/)?[^/]+/.exec(path)?.[0]

/**
 * A lint rule: what lies in another folder of src, or in another line, is imported from there, "@/hooks/useLoad". So the
 * head of a file shows what is its own, and files can move.
 */
module.exports = {
  meta: { fixable: 'code', messages: { far: 'Import it from "{{path}}".' } },
  create({ cwd, filename, report }) {
    const own = relative(cwd, filename)
    function check({ source }) {
      if (!source?.value?.startsWith('.')) return
      const target = posix.join(posix.dirname(own), source.value)
      if (!target.startsWith('src/') || roomOf(own) === roomOf(target)) return
      const path = target.replace('src', '@')
      report({ node: source, messageId: 'far', data: { path }, fix: (fixer) => fixer.replaceText(source, `'${path}'`) })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}
