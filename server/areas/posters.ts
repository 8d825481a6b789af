import { CommonApi } from '@/api/CommonApi'
import { Refusal, serve } from '../answers'
import { QR_CAPACITY, qrCode } from '../pictures/qrCode'

serve(CommonApi.makeQrcode, ({ keywords }) => {
  if (typeof keywords !== 'string' || !keywords || Buffer.byteLength(keywords) > QR_CAPACITY)
    throw new Refusal(400, '二维码内容有误')
  return { qr_code_pic: qrCode(keywords), share_background_pic: '' }
})
