// What whoever wants to carry errands must know of their rules.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, serveUser, TopLevel } from '../answers'
import { courierOf, reach } from '../state/couriers'
import type { User } from '../region/users'

/** Each with the place of its right option, counted from 1. */
const QUESTIONS: [question: string, answer: 1 | 2 | 3 | 4, ...options: [string, string, string, string]][] = [
  [
    '接单后，应该先做什么？',
    2,
    '先接满三单再出发',
    '看清取货地址和送达时间，按时出发',
    '等用户打电话来催',
    '把订单转给朋友',
  ],
  [
    '帮买订单到店后，发现商品的实际价格和用户填写的不一样，应该怎么办？',
    3,
    '自己补上差价，不用告诉用户',
    '买一件便宜的代替',
    '在“确认货物”里填写实际价格，拍照上传，等用户确认差价后再送',
    '先送到，再当面向用户多收一点，现金、转账都可以，只要用户同意就行',
  ],
  ['确认货物时，照片要拍什么？', 1, '货物本身，看得清数量和外包装', '自己的车', '店铺招牌就够了', '不用拍'],
  ['货物送到后，怎样确认送达？', 4, '放在门口就走', '拍一张楼道的照片', '请邻居签字', '请收货人报出收货码，当面输入'],
  [
    '收货人不在家，电话也打不通，应该怎么办？',
    2,
    '把货物带回家',
    '联系下单人，按对方说的办',
    '取消订单',
    '放在楼下花坛里',
  ],
  [
    '用户要捎的包裹不肯说明是什么，应该怎么办？',
    1,
    '请用户当面打开，确认不是违禁品后再收',
    '收下，多要一点费用',
    '收下，不问',
    '自己路上打开看',
  ],
  ['下面哪一样不能捎？', 3, '一箱草莓', '一份文件', '一罐液化气', '一把雨伞'],
  [
    '已经接单，却去不了了，应该怎么办？',
    4,
    '不用管，订单会自动取消',
    '关机',
    '拖到用户自己取消',
    '尽快取消订单，并按规定承担违约金',
  ],
  ['路上把货物摔坏了，应该怎么办？', 2, '悄悄换一个盒子', '如实告诉用户，商量赔偿', '说是店家没包好', '送到后马上离开'],
  ['骑电动车送货时，下面哪种做法是对的？', 1, '戴好头盔，按信号灯走', '逆行抄近路', '边骑边回消息', '把货物挂满车把'],
  ['用户的电话和地址可以用来做什么？', 3, '加好友卖东西', '发到同行群里', '只用来完成这一单', '留着以后用'],
  ['疫情期间，捎货员每天出车前要做什么？', 4, '什么也不用做', '只在发烧时报告', '每周报告一次', '如实填写当日健康情况'],
]

/** Of a hundred. */
const NEEDED = 80

/**
 * Asks for at least step 3, so whoever has already passed can still open the questions.
 */
const mustHaveApplied = ({ id }: User) => needed(courierOf(id).status >= 3, '请先提交入驻资料')

// A question's id is its place in QUESTIONS plus 1, and submitTestPaper takes it apart the same
// way. Reordering the list while somebody has a paper open would change which questions their ids
// mean. The answer goes along because the marking happens on the phone.
serveUser(DeliverOrderApi.questionList, (_, user) => {
  mustHaveApplied(user)
  const list = QUESTIONS.map(([question_name, answer, option_a, option_b, option_c, option_d], i) => ({
    id: i + 1,
    question_name,
    option_a,
    option_b,
    option_c,
    option_d,
    answer,
  }))
  return new TopLevel({ list })
})

// The phone marks the paper, and tells which questions were answered right.
serveUser(DeliverOrderApi.submitTestPaper, ({ ids }, user) => {
  mustHaveApplied(user)
  // The set counts a repeated id once, and the filter drops ids without a question: "0" looks at
  // index -1, "13" at index 12 of twelve questions, and "x" at NaN, all of which are undefined.
  const right = new Set(ids.split(',').filter((id) => QUESTIONS[Number(id) - 1]))
  // Multiplying out avoids fractions. With 12 questions the bar is 12 * 80 = 960, so 9 right ones
  // (900) fail and 10 (1000) pass.
  const hasPassed = right.size * 100 >= QUESTIONS.length * NEEDED
  if (hasPassed) reach(user.id, 4)
  // 2 means passed and 1 means the exam has to be taken again. A failed try leaves the courier's
  // status alone, so it can be repeated.
  return { is_again_answer: hasPassed ? 2 : 1 }
})
