const { AndroidConfig, withAndroidManifest, withInfoPlist } = require('expo/config-plugins')

/** The streaming server sends live shows without https. Only an iPhone can allow that for media alone. */
module.exports = (config) => {
  config = withInfoPlist(config, (plist) => {
    const security = plist.modResults.NSAppTransportSecurity
    plist.modResults.NSAppTransportSecurity = { ...security, NSAllowsArbitraryLoadsForMedia: true }
    return plist
  })
  return withAndroidManifest(config, (file) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults)
    app.$['android:usesCleartextTraffic'] = 'true'
    return file
  })
}
