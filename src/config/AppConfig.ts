import { settings } from './settings'

const RELEASE_URL = settings.apiUrl
const TEXT_URL = settings.testApiUrl
const PRE_URL = settings.preApiUrl

/** The fixed values of this build that the rest of the app reads. */
export const AppConfig = {
  PRE: 'v1',

  WS_RELEASE_Path: settings.socketUrl,
  WS_TEXT_Path: settings.testSocketUrl,
  WS_BASE_Path: settings.socketUrl,

  RELEASE_URL,
  TEXT_URL,
  PRE_URL,
  /** The server in use. */
  BASE_URL: RELEASE_URL,
  /** The environments that a non-release build offers. */
  URL_LIST: [
    { id: 1, name: '线上地址', url: RELEASE_URL, tag: 'R' },
    { id: 2, name: '测试地址', url: TEXT_URL, tag: 'T' },
    { id: 3, name: '预上线地址', url: PRE_URL, tag: 'P' },
  ],

  /** Root of every picture that the app shows from its own store. */
  rootImg: `${settings.pictureUrl}/ovani/icon`,
  /** Base of the platform's information pages; a page path follows without a leading "/". */
  H_BASE_URL: `${RELEASE_URL}/api/H5Index/index#/`,

  IS_RELEASE: true,

  /** Takes the environment chosen in a non-release build; the build's own server stays in use. */
  _BASE_URL(_url: string) {},
}
