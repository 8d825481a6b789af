const { withMainActivity } = require('expo/config-plugins')

const method = `  // A link may come to a window that Android has only just restored, before any script hears of it.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`

/** On Android a window goes on naming the link that it was first opened by: here it names the newest. */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const [head, ...body] = file.modResults.contents.split(/(?<=class MainActivity : ReactActivity\(\) \{\n)/)
    if (!body.length) throw new Error('MainActivity has another form than this plugin knows')
    file.modResults.contents = [head, method, ...body].join('')
    return file
  })
