import { BenefitsApi } from '../../src/api/BenefitsApi'
import { CarApi } from '../../src/api/CarApi'
import { CommonApi } from '../../src/api/CommonApi'
import { Refusal, serve, serveUser } from '../answers'

/** The documents of the platform, by their scene. */
const agreements: Record<string, { title: string; content: string }> = {
  9: {
    title: 'Ovani服务隐私政策',
    content: `
      <p>欢迎使用Ovani服务。我们非常重视您的个人信息，本政策说明我们收集哪些信息、怎样使用，以及您怎样管理它们。</p>
      <h3>一、我们收集的信息</h3>
      <p>注册和登录时的手机号码；您同意后，用于推荐附近服务的位置信息；您发布内容时主动填写的文字、图片和联系方式。</p>
      <h3>二、我们怎样使用</h3>
      <p>用于为您提供所在地区的购物、招聘、房产、出行等服务，完成订单和支付，以及保障账号安全。未经您同意，我们不会向第三方提供您的个人信息。</p>
      <h3>三、您的权利</h3>
      <p>您可以随时在“我的—设置”中查看、更正或删除您的信息，关闭个性化推荐，或者注销账号。</p>
      <h3>四、联系我们</h3>
      <p>如对本政策有疑问，可通过“我的—联系我们”与所在平台取得联系。</p>`,
  },
}

serve(CarApi.new_Agreement, ({ scene }) => {
  if (!Object.hasOwn(agreements, scene)) throw new Refusal(400, '没有找到该协议')
  return agreements[scene]
})

// Nobody reads the log.
serveUser(CommonApi.addUserActivityLog, () => null)

// Guests share things too, and must not be sent to the login for it. No points are counted yet.
serve(BenefitsApi.doTheTask, () => null)
