/*
 * Asks one of two sources for the newest version and brings both answers into the shape of
 * `Release`. Release builds and iOS ask the app's own server, other builds the test build service.
 * An answer without a version gives undefined.
 */
import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { system } from '@/platform/system'
import { isOne } from '@/utils/values'

export interface Release {
  version: string
  /** What is new. */
  content: string
  isForced: boolean
  /** The addresses of the Android packages. */
  url64: string
  url32: string
}

async function published(): Promise<Release | undefined> {
  const answer = await answerOf(CommonApi.getAppVersion<Record<string, string> | null>())
  // Anything but a 200 with data becomes falsy here, and so does `version` after it.
  const data = answer?.code === 200 && answer.data
  const version = data && (system === 'ios' ? data.ios_version : data.android_update_version)
  if (!version) return
  return {
    version: String(version),
    content: String(data[`${system}_update_content`] ?? ''),
    isForced: isOne(data[`${system}_is_force_update`]),
    url64: data.android_64_file,
    url32: data.android_32_file,
  }
}

/** In a test build's description this word forces the update. */
const FORCED = 'vqx'

/**
 * No answer code is checked here: having a `buildVersion` is what counts. A test build has a
 * single package, so both addresses are the same.
 */
async function testBuild(): Promise<Release | undefined> {
  const data = (await answerOf(CommonApi.PGY_Check<Record<string, string> | null>(settings.testBuildKeys)))?.data
  if (!data?.buildVersion) return
  // An absent description becomes empty text, which doesn't force the update.
  const description = String(data.buildUpdateDescription ?? '')
  return {
    version: String(data.buildVersion),
    content: description.replaceAll(FORCED, ''),
    isForced: description.includes(FORCED),
    url64: data.downloadURL,
    url32: data.downloadURL,
  }
}

/** Nothing when it can't be learnt. */
export const newestRelease = () => (AppConfig.IS_RELEASE || system === 'ios' ? published() : testBuild())
