/**
 * A lint rule: a call of an operation sends no field that the operation doesn't name. The compiler sees to that where the
 * fields are written out, but not in what is spread or comes from a function.
 */
module.exports = {
  meta: { messages: { unknown: 'The operation has no field "{{name}}".' } },
  create({ sourceCode, report }) {
    const { program, getTypeAtLocation } = sourceCode.parserServices
    const checker = program.getTypeChecker()
    return {
      CallExpression({ callee, arguments: [given] }) {
        const operation = given && getTypeAtLocation(callee)
        // One of several, as `(id ? Api.edit : Api.add)(form)`, may get what any of them takes.
        const each = operation?.types ?? [operation]
        if (!each.every((one) => one?.symbol?.name === 'Operation')) return
        const names = each.flatMap((one) => {
          const [field] = checker.getTypeArguments(one)
          return (field.types ?? [field]).map(({ value }) => value)
        })
        if (names.includes(undefined)) return // it takes any
        const type = getTypeAtLocation(given)
        const sent = (type.types ?? [type]).flatMap((one) => checker.getPropertiesOfType(one))
        for (const { name } of sent)
          if (!names.includes(name)) report({ node: given, messageId: 'unknown', data: { name } })
      },
    }
  },
}
