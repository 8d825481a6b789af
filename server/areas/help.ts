import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { qrCode } from '../pictures/qrCode'
import { HOTLINE, platformFor } from '../records/platforms'

/** Articles as [title, paragraphs]; their place in the list is their id. */
type Article = [title: string, ...paragraphs: string[]]

const help: Article[] = [
  [
    '怎样注册和登录？',
    '点击首页底部的“我的”，输入手机号和短信验证码，勾选协议后点击“登录”。第一次登录会自动注册账号。',
    '收不到验证码时，请先查看短信拦截记录，再等一分钟重新获取。',
  ],
  [
    '怎样切换所在地区？',
    '在首页左上角点击地区名称，选择您所在的地区。切换后，内容会换成当地平台的。',
    '没有找到您的地区，说明当地平台还在筹备，您可以先浏览开放平台的内容。',
  ],
  [
    '怎样进行实名认证？',
    '进入“我的—更多认证—实名认证”，按提示上传身份证照片，核对姓名和身份证号，并完成人脸识别。',
    '发布招聘、房源、拼车等信息前需要完成实名认证，认证信息只用于核验，不会对外展示。',
  ],
  [
    '商品订单怎样申请退款？',
    '在“我的—我的订单”中找到该订单，点击“申请退款”或“申请售后”，选择退款原因并提交。',
    '商家会在三天内处理，逾期未处理的自动退款。退款按原支付方式退回，一般需要 1 至 3 个工作日到账。',
  ],
  [
    '优惠券为什么不能用？',
    '请查看优惠券的使用门槛、适用商铺和有效期。结算时，已过期的不再出现，未达到门槛的不能选择。',
    '一笔订单可以使用一张优惠券和一张代金券。',
  ],
  [
    '怎样发布招聘信息？',
    '在“我的—更多认证—招聘企业”完成认证后，在招聘首页底部点击“发布职位”，填写岗位名称、工作地点、薪资和要求。',
    '岗位审核通过后即可展示，审核一般在一个工作日内完成。',
  ],
  [
    '怎样让简历被更多企业看到？',
    '进入“我的—我的求职—我的简历”，把工作经历和求职意向填写完整。',
    '不想再公开的简历，可以在那里删除。',
  ],
  [
    '发布房源需要准备什么？',
    '请准备房屋照片、面积、户型、楼层和价格。出售房屋还需填写产权信息。',
    '真实的照片和准确的价格能让房源更快成交，虚假房源会被下架。',
  ],
  [
    '捎货订单超时没有人接怎么办？',
    '您可以取消订单后适当提高费用重新发布，或者把取货时间改得宽松一些。',
    '未被接单的订单取消后，费用会全额退回。',
  ],
  [
    '拼车出行怎样保障安全？',
    '出行前请核对车牌号和司机信息，并把它们和行程告诉家人。',
    '遇到紧急情况请立即拨打 110，并通过“我的—联系我们”告诉平台。',
  ],
  ['怎样联系专家或服务人员？', '在专业服务中打开专家主页，点击“在线咨询”即可发起聊天。'],
  [
    '余额怎样提现？',
    '进入“我的—余额”，点击“可提现余额”，输入金额后点击“提现”，款项会转到您绑定的微信。还没有绑定的，先在“我的—设置—绑定微信”中绑定。',
    '一般需要 1 至 3 个工作日到账。单次超过 100 元的，微信收取 1% 的服务费。',
  ],
  ['怎样绑定微信？', '在“提现”页面点击“微信”，按提示允许授权即可。在“我的—设置—绑定微信”中也可以绑定。'],
  [
    '忘记更换手机号，旧号码已停用怎么办？',
    '请进入“我的—联系我们”，与所在地区的平台联系；已经退出登录的，请点击“商业街”右下方的客服图标。核验身份后，工作人员会为您更换绑定的手机号。',
  ],
  [
    '怎样注销账号？',
    '请进入“我的—联系我们”，与所在地区的平台联系。核验身份后，工作人员会为您注销。',
    '注销后，您的余额、积分和优惠券会清空，且无法恢复，请先处理完未完成的订单。',
  ],
]

const about: Article[] = [
  [
    '平台介绍',
    'Ovani服务把一个地区的日常生活服务放在一个账号里：购物、招聘、房产、捎货、拼车、家政、资讯和邻里圈子。',
    '每个地区的平台由当地团队运营，商家和服务人员都来自您身边。',
  ],
  [
    '用户协议',
    '欢迎使用Ovani服务。使用本平台即表示您同意遵守本协议和各项服务的规则。',
    '您应当对自己发布的内容负责，不得发布虚假、违法或侵犯他人权益的信息。',
    '平台有权对违规内容进行下架，并对严重违规的账号停止服务。',
  ],
  [
    '隐私政策',
    '我们只收集提供服务所必需的信息，并采取加密等措施保护它们。',
    '您可以随时在“我的—设置”中点击“编辑”，查看和更正您的个人信息。',
  ],
  [
    '商家入驻说明',
    '个体工商户和企业都可以申请入驻。请准备营业执照、负责人身份证和商铺照片。',
    '提交后一般在三个工作日内完成审核，审核结果会通过系统消息通知您。',
  ],
]

const html = (paragraphs: string[]) => paragraphs.map((text) => `<p>${text}</p>`).join('')

function articleOf(articles: Article[], id: string) {
  const article = articles[Number(id) - 1]
  if (!article) throw new Refusal(2002, '该文章已下架')
  const [title, ...paragraphs] = article
  return { title, content: html(paragraphs) }
}

serve(HomeApi.getHelpCenterList, ({ size, limit }) =>
  pageOf(
    help.map(([help_title], i) => ({ id: i + 1, help_title })),
    size,
    limit,
  ),
)
serve(HomeApi.getHelpContentInfo, ({ id }) => {
  const { title, content } = articleOf(help, id)
  return { help_title: title, content }
})
serve(HomeApi.getAboutUsList, ({ page, limit }) =>
  pageOf(
    about.map(([title], i) => ({ id: i + 1, title })),
    page,
    limit,
  ),
)
serve(HomeApi.getAboutUsInfo, ({ id }) => articleOf(about, id))

serveUser(CommonApi.addUserFeedback, ({ feedback_content, feedback_pic }) => {
  if (!feedback_content?.trim() && !feedback_pic) throw new Refusal(2000, '请输入您的意见')
  return new TopLevel({ msg: '提交成功，感谢您的反馈' })
})
serve(CommonApi.getContactPlatformInfo, (_, __, { platformId }) => ({
  logo: '/ovani/icon/home/logo.png',
  platform_name: platformFor(platformId).name,
  telephone: HOTLINE,
  email: 'service@ovani.example',
  contact_wechat: 'ovani-linhe',
  contact_qq: '80006621',
  address: '澄溪市临禾区青澜街道云杉路 18 号临禾便民服务中心三楼 306 室',
}))
serve(CommonApi.getEnterpriseWechatInfo, () => ({
  is_enterprise_wechat: 1,
  enterprise_wechat_icon: '/ovani/icon/MoxAdvertise/home/linkPeople.png',
  enterprise_wechat_cover_pic: qrCode('contact=ovani-linhe'),
}))
