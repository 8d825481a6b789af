import { expo } from '../../../app.json'
import { alert } from '../overlays'
import type { Packages } from './types'

// A browser installs nothing. It plays the phone with the local server's packages, which are their identity as JSON.
export const packages: Packages = {
  download: (url, onProgress) =>
    new Promise((resolve, reject) => {
      const request = new XMLHttpRequest()
      request.open('GET', url)
      request.responseType = 'blob'
      request.onprogress = ({ loaded, total }) => onProgress(loaded, total)
      request.onloadend = () =>
        request.status === 200
          ? resolve(URL.createObjectURL(request.response))
          : reject(new Error(`The download ended with ${request.status}`))
      request.send()
    }),
  ownIdentity: async () => ({ packageName: expo.android.package, certificates: ['sample'] }),
  identityOf: async (path) => (await fetch(path)).json(),
  install: () => alert('安装包已下载', '浏览器无法安装，请在手机上更新'),
}
