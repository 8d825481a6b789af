// The values of a build. Each is a setting (an EXPO_PUBLIC_… variable, written into the bundle) with a harmless
// default for the local server, which reads this file too. Real keys never stand in the repository.

const noKey = '0'.repeat(32)

/** In the browser the platform is where the page came from, unless the build names another. */
const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? globalThis.location?.origin ?? 'http://localhost:3000'
const pictureUrl = process.env.EXPO_PUBLIC_PICTURE_URL ?? apiUrl

export const settings = {
  apiUrl,
  testApiUrl: process.env.EXPO_PUBLIC_TEST_API_URL ?? apiUrl,
  preApiUrl: process.env.EXPO_PUBLIC_PRE_API_URL ?? apiUrl,
  socketUrl: process.env.EXPO_PUBLIC_SOCKET_URL ?? apiUrl.replace(/^http/, 'ws'),
  testSocketUrl: process.env.EXPO_PUBLIC_TEST_SOCKET_URL ?? apiUrl.replace(/^http/, 'ws'),
  pictureUrl,
  /** On a shared link that has no picture of its own. */
  sharePicture: process.env.EXPO_PUBLIC_SHARE_PICTURE ?? `${pictureUrl}/ovani/icon/home/logo.png`,

  /** Outside services, which get no header of the platform's own. */
  services: {
    map: process.env.EXPO_PUBLIC_MAP_URL ?? apiUrl,
    testBuilds: process.env.EXPO_PUBLIC_TEST_BUILDS_URL ?? apiUrl,
    chatRooms: process.env.EXPO_PUBLIC_CHAT_ROOMS_URL ?? apiUrl,
  },

  /** What the service of test builds asks for. */
  testBuildKeys: {
    _api_key: process.env.EXPO_PUBLIC_TEST_BUILDS_KEY ?? noKey,
    appKey: process.env.EXPO_PUBLIC_TEST_BUILDS_APP_KEY ?? noKey,
    channelKey: process.env.EXPO_PUBLIC_TEST_BUILDS_CHANNEL_KEY ?? noKey,
  },

  /** What a request is signed with; the server holds the same three values. */
  appKey: process.env.EXPO_PUBLIC_APP_KEY ?? 'Abcdefghijklmnopqrstuvwx.1',
  passPhrase: process.env.EXPO_PUBLIC_PASS_PHRASE ?? '0123456789abcdef0123456789abcdef',
  ivText: process.env.EXPO_PUBLIC_IV_TEXT ?? 'fedcba9876543210fedcba9876543210',

  /** What the app shows until the user has chosen a region. */
  defaultDistrict: process.env.EXPO_PUBLIC_DEFAULT_DISTRICT ?? '澄溪市',
  defaultPlatformName: process.env.EXPO_PUBLIC_DEFAULT_PLATFORM_NAME ?? '欢乐集市',

  /** Who runs the platform, as the poster for new users names it. */
  companyName: process.env.EXPO_PUBLIC_COMPANY_NAME ?? '澄溪市便民服务有限公司',

  /** What the law and the contract want below the about page. */
  siteRecordNumber: process.env.EXPO_PUBLIC_SITE_RECORD_NUMBER ?? '澄ICP备00000000号',
  companyCredit: process.env.EXPO_PUBLIC_COMPANY_CREDIT ?? '澄溪市便民服务有限公司 提供技术支持',

  /** Where the operator is at home, as posters of consulting services print it. */
  homeRegion: process.env.EXPO_PUBLIC_HOME_REGION ?? '澄江省-澄溪市-临禾区',

  /** By which the payment apps know this app. */
  wechatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? `wx${'0'.repeat(16)}`,
  /** WeChat's mini-program by which a buyer joins the platform's group. */
  orderGroupProgramId: process.env.EXPO_PUBLIC_ORDER_GROUP_PROGRAM_ID ?? `gh_${'0'.repeat(12)}`,
  /** The platform's own mini-program, where some goods are redeemed. */
  miniProgramId: process.env.EXPO_PUBLIC_MINI_PROGRAM_ID ?? `gh_${'0'.repeat(12)}`,
  alipayAppId: process.env.EXPO_PUBLIC_ALIPAY_APP_ID ?? '0'.repeat(16),

  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '0'.repeat(10),

  /** By which a navigation app knows who has opened it. */
  packageName: process.env.EXPO_PUBLIC_PACKAGE_NAME ?? 'com.ovani.app',
  /** Where a phone without a navigation app gets AMap. */
  mapAppDownload: {
    android: process.env.EXPO_PUBLIC_MAP_APP_ANDROID_URL ?? 'https://wap.amap.com/',
    ios: process.env.EXPO_PUBLIC_MAP_APP_IOS_URL ?? 'https://apps.apple.com/cn/app/id461703208',
  },

  mapIosKey: process.env.EXPO_PUBLIC_MAP_IOS_KEY ?? noKey,
  mapAndroidKey: process.env.EXPO_PUBLIC_MAP_ANDROID_KEY ?? noKey,
  mapWebKey: process.env.EXPO_PUBLIC_MAP_WEB_KEY ?? noKey,
  imAppId: process.env.EXPO_PUBLIC_IM_APP_ID ?? '0',
  testImAppId: process.env.EXPO_PUBLIC_TEST_IM_APP_ID ?? '0',
  chatroomKey: process.env.EXPO_PUBLIC_CHATROOM_KEY ?? noKey,
}
