/**
 * Adds the schemes of map apps to the app's manifests, as a list in Info.plist and as VIEW intents
 * under Android's queries.
 */
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins')

const android = ['androidamap', 'bdapp', 'baidumap', 'qqmap']
const ios = ['iosamap', 'baidumap', 'qqmap']

/**
 * Each `$` holds the attributes of its XML element.
 */
const intentOf = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
})

/** A phone tells whether another app is installed only for the schemes that the build names. */
module.exports = (config) => {
  config = withInfoPlist(config, (plist) => {
    const named = plist.modResults.LSApplicationQueriesSchemes ?? []
    // The Set keeps schemes named earlier and lists baidumap once even if it was among them.
    plist.modResults.LSApplicationQueriesSchemes = [...new Set([...named, ...ios])]
    return plist
  })
  return withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults
    manifest.queries = [...(manifest.queries ?? []), { intent: android.map(intentOf) }]
    return file
  })
}
