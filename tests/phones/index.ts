// npm run played [-- options] [-- HelpCenter …]: runs the phones' release scripts, as they lie in dist-phones, on played
// phones. With names it opens these screens alone.
import assert from 'node:assert/strict'
import { execFile } from 'node:child_process'
import { devNull, platform } from 'node:os'
import { test, type TestContext } from 'node:test'
import { parseArgs, promisify } from 'node:util'
import { loginOf, sampleUser } from '../../server/region/users'
import { RouterTest } from '@/app/routes'
import type { RouteName } from '@/router/routes'
import { visitOf, type Visitor } from '../abuse/visits'
import { openServer, regionTime, type Server } from '../app'
import { shootPhone } from './draw'
import { openPhone, scriptOf, type Phone, type System } from './phone'

const { values: wish, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    /** iPhones open all screens, too. */
    all: { type: 'boolean' },
    /** In points; how much larger the user has set the letters. */
    size: { type: 'string', default: '390x844' },
    letters: { type: 'string', default: '1' },
    /** Of each screen, into `dist-look`. */
    pictures: { type: 'boolean' },
    /** Buttons to press there, one after another. */
    press: { type: 'string', multiple: true, default: [] },
  },
})
const [width, height] = wish.size.split('x').map(Number)
const window = { width, height, fontScale: Number(wish.letters) }
for (const name of positionals) if (!(name in RouterTest)) throw new Error(`${name} is no screen`)
const wanted = positionals as RouteName[]
const aside = { skip: wanted.length > 0 }

const HERMES = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[platform() as 'linux']

const SYSTEMS = ['android', 'ios'] as const

/** One screen of every line. */
const HOMES: RouteName[] = [
  'HomeUser',
  'GroupIndex',
  'LocalInformation',
  'AdvertiseIndex',
  'MoxBenefitsIndex',
  'SmHome',
  'CarpoolIndex',
  'SmSearch',
  'HouseHome',
  'TakeDeliveryHome',
  'LocalECommerceHome',
  'ReachHomeIndex',
  'ProfessionalServicesHome',
  'MWToBHome',
]

/** Played phones have no clock but the machine's. */
const openTown = (t: TestContext) => openServer(t, { time: regionTime() })

/** Who has been here before. */
function openAgain(t: TestContext, system: System, server: Server, visitor: Visitor, given = {}) {
  const login = visitor !== 'guest' && loginOf(sampleUser(visitor), server.url)
  const known = { hasAgreePri: 1, guideLogin: true, ...(login && { AppUserInfo: login, curPlatformName: '' }) }
  const storage = Object.fromEntries(Object.entries(known).map(([key, value]) => [key, JSON.stringify(value)]))
  return openPhone(t, system, server, { storage, ...given })
}

/** Where the app has come through its first start. */
const started = new Set<System>()

/** Opens them one after another. On each all has to be seen. */
function visit(system: System, routes: RouteName[]) {
  for (const visitor of new Set(routes.map((route) => visitOf(route).user)))
    test(`${system}: what the ${visitor} opens`, async (t) => {
      if (!wanted.length && !started.has(system)) return t.skip('The app doesn’t start')
      const server = await openTown(t)
      let phone: Phone | undefined
      for (const route of routes.filter((route) => visitOf(route).user === visitor))
        await t.test(route, async () => {
          const own = phone ?? openAgain(t, system, server, visitor, { window })
          phone = undefined // one that has failed is of no more use
          await own.open(route, visitOf(route).params)
          for (const name of wish.press) {
            await own.press(name)
            await own.rest()
          }
          if (wish.pictures)
            await shootPhone(own, server, `dist-look/${system}/${[route, ...wish.press].join(' ')}.png`)
          assert.equal(own.unseen().join('\n'), '')
          // A live show asks before it is left, and what a press has opened may not close by the back key.
          if (route === 'LocalECommerceLiveRoom' || wish.press.length) return
          await own.goHome()
          phone = own
        })
    })
}

for (const system of SYSTEMS) {
  test(`${system}: its engine takes the script`, aside, async () => {
    const options = ['-w', '-O0', '-emit-binary', '-out', devNull, scriptOf(system)]
    await promisify(execFile)(`node_modules/hermes-compiler/hermesc/${HERMES}/hermesc`, options)
  })

  test(`${system}: from the first start to the login, and again by a link`, aside, async (t) => {
    const server = await openTown(t)
    const { phone: number } = sampleUser('buyer')
    const first = openPhone(t, system, server)
    await first.press('同意并继续')
    await first.press('立即进入')
    await server.heard('geocode/regeo', 1) // it knows its place
    await first.open('HomeLogin')
    await first.press('我已阅读并同意')
    await first.type('手机号', number)
    await first.press('获取验证码')
    await first.type('请输入验证码', await server.smsCode(number))
    await first.press('登录')
    await first.isAt('HomeIndex')

    const { storage } = first
    const phone = openPhone(t, system, server, { storage, link: 'ovani://x/#/SmHome' })
    await phone.isAt('HomeIndex', 'SmHome')
    phone.back()
    const barHeight = system === 'android' ? 24 : 22
    assert.ok(phone.valuesOf('paddingBottom').includes(barHeight), 'The app lies under the system’s bar')
    started.add(system)
  })
}

const leave = async (phone: Phone) => {
  await phone.goHome()
  phone.back()
  phone.back()
  await phone.see('应用已退出')
}

test('android: a link is followed once, also after a double back', aside, async (t) => {
  const phone = openAgain(t, 'android', await openTown(t), 'buyer', { link: 'ovani://x/#/SmHome' })
  await phone.isAt('HomeIndex', 'SmHome')

  await leave(phone)
  phone.comeBack()
  await phone.open('Feedback')
  await phone.isAt('HomeIndex', 'Feedback')

  await leave(phone)
  phone.comeBack('ovani://x/#/HelpCenter')
  await phone.isAt('HomeIndex', 'HelpCenter')

  // Newer Androids close a window that a link has opened.
  for (const [link, ...screens] of [
    ['ovani://x/#/SmHome', 'SmHome'],
    ['ovani://x/#/SmHome', 'SmHome'],
    [null],
  ] as const) {
    await leave(phone)
    phone.openWindow(link)
    phone.closeFormerWindow()
    await phone.isAt('HomeIndex', ...screens)
  }
})

test('android: the push service is started, and a tapped message opens its page', aside, async (t) => {
  const calls = new Set<string>()
  const UMPushModule = {
    addAlias() {},
    appInfo() {},
    getMsgInfo: (take: (message: string) => void) => take('{"jump_id":172}'),
    delMsgInfo: () => calls.add('delMsgInfo'),
  }
  const vendors = { UMPushModule, UMInitModule: { initUm: () => calls.add('initUm') } }
  const given = { vendors, link: 'http://localhost:3000/pushMessage' }
  const phone = openAgain(t, 'android', await openTown(t), 'buyer', given)
  await phone.isAt('HomeIndex', 'ActiveWebview')
  assert.deepEqual([...calls], ['initUm', 'delMsgInfo'])
})

test('android: a copied token is followed, but not by who has copied it for others', aside, async (t) => {
  const server = await openTown(t)
  const phone = openAgain(t, 'android', server, 'buyer')
  await phone.open('FindFriendToPay', visitOf('FindFriendToPay').params)
  await phone.press('请求代付')
  await phone.see('口令复制成功~')
  await server.heard('getShareDomain', 1) // the clipboard is watched from then on
  phone.comeBack()
  phone.clipboard.text = 'from a friend'
  await server.next({ path: 'user/exchangeUrl', code: 200, data: { share_url: '#/SmHome' } })
  phone.comeBack()
  await phone.isAt('HomeIndex', 'FindFriendToPay', 'SmHome')
  const sent = await server.heard('exchangeUrl')
  assert.deepEqual(
    sent.map(({ fields }) => fields.share_token),
    ['from a friend'],
  )
  const { reads } = phone.clipboard
  phone.readNotices()
  assert.equal(phone.clipboard.reads, reads)
})

test('ios: whoever refuses to paste is asked again only after they were away', aside, async (t) => {
  const server = await openTown(t)
  const phone = openAgain(t, 'ios', server, 'buyer')
  await server.heard('getShareDomain', 1) // the clipboard is watched from then on
  phone.comeBack()
  await phone.open('HelpCenter')
  assert.equal(phone.clipboard.reads, 2)
})

test('ios: a swipe doesn’t close a live show without a question', aside, async (t) => {
  const phone = openAgain(t, 'ios', await openTown(t), 'shopOwner')
  await phone.open('LocalECommerceLiveRoom', visitOf('LocalECommerceLiveRoom').params)
  phone.back()
  await phone.isAt('HomeIndex', 'LocalECommerceLiveRoom')
})

// One closes on an empty cart, one is only a map.
const UNFIT = ['LocalECommerceConfirmCarOrder', 'DeliveryNearBy']
const routes = (Object.keys(RouterTest) as RouteName[]).filter((route) => !UNFIT.includes(route))
visit('android', wanted.length ? wanted : routes)
if (wish.all) visit('ios', wanted.length ? wanted : routes)
else if (!wanted.length) visit('ios', HOMES)
