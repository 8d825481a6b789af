const { withGradleProperties } = require('expo/config-plugins')

/** On Android the key-value storage ends at 6 MB unless told otherwise; chat histories outgrow that. */
module.exports = (config) =>
  withGradleProperties(config, (properties) => {
    properties.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '200' })
    return properties
  })
