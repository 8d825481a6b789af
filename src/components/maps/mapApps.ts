/*
 * Knows the map apps of each system and how to write a route for them. `installedMapApps` probes
 * each app that has a link for the running system and returns those that answer, whose `route`
 * then builds the link to open. All routes go through `link`, which encodes the values and writes
 * a missing one as nothing.
 */
import { settings } from '@/config/settings'
import { links } from '@/platform/links'
import { system } from '@/platform/system'
import type { System } from '@/platform/system/types'

export interface Destination {
  lat?: number | string
  lng?: number | string
  address?: string
}

interface MapApp {
  name: string
  /** A link that opens only where the app is installed. Its scheme must stand in `plugins/mapApps.js`. */
  probe: Partial<Record<System, string>>
  route(to: Destination, startName?: string): string
}

/** Encodes the values and leaves the link's own signs. */
const link = (signs: TemplateStringsArray, ...values: (string | number | undefined)[]) =>
  signs.reduce((text, sign, i) => text + encodeURIComponent(values[i - 1] ?? '') + sign)

export const amap = {
  name: '高德地图',
  probe: { android: 'androidamap://route', ios: 'iosamap://path' },
  // Only the iOS link uses `startName`; on Android it is ignored.
  route: ({ lat, lng, address }, startName?: string) =>
    system === 'ios'
      ? link`iosamap://path?sname=${startName}&did=&dlat=${lat}&dlon=${lng}&dname=${address}&dev=0&t=0`
      : link`androidamap://route?&sourceApplication=${settings.packageName}&did=BGVIS2&dlat=${lat}&dlon=${lng}&dname=${address}&dev=0&t=2`,
} satisfies MapApp

const mapApps: MapApp[] = [
  amap,
  {
    name: '百度地图',
    probe: { android: 'bdapp://map', ios: 'baidumap://map' },
    // Latitude and longitude are two values, so the comma between them belongs to the link and
    // stays. Joined into one value it would become `%2C`.
    route: ({ lat, lng, address }) =>
      link`baidumap://map/direction?destination=name:${address}|latlng:${lat},${lng}&coord_type=gcj02&mode=driving&src=`,
  },
  {
    name: '腾讯地图',
    probe: { android: 'qqmap://map/', ios: 'qqmap://map/' },
    route: ({ lat, lng, address }) =>
      link`qqmap://map/routeplan?type=drive&from=&fromcoord=,&to=${address}&tocoord=${lat},${lng}&referer=`,
  },
  {
    name: 'Apple地图',
    probe: { ios: 'https://maps.apple.com/' },
    route: ({ lat, lng }) => link`https://maps.apple.com/?saddr=&daddr=${lat},${lng}`,
  },
]

export async function installedMapApps() {
  // An app without a probe for this system yields `undefined`, and a failed probe counts as not
  // installed. Without the inner `catch`, one rejection would lose the whole list.
  const found = await Promise.all(
    mapApps.map(({ probe: { [system]: url } }) => url && links.canOpen(url).catch(() => false)),
  )
  // The answers stand in the order of `mapApps`, so the index matches them up.
  return mapApps.filter((_, i) => found[i])
}

export const downloadAmap = () => void links.open(settings.mapAppDownload[system]).catch(console.warn)
