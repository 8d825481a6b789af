/*
 * Shows the circle post card twice, once with nearly every field filled and once with the bare
 * minimum.
 */
import { photo } from '../server/pictures/photo'
import { CirclePostCard as Card, JumpType, type CirclePost } from '@/Views/MoxGroup'

/**
 * id % 3 cycles through three subjects, so id 4 gives 蛋糕, while the id itself still differs for
 * all nine.
 */
const pictures = Array.from({ length: 9 }, (_, id) => location.origin + photo(['草莓', '蛋糕', '咖啡'][id % 3], id))

const bare: CirclePost = { discuss_id: 1, user_id: 1002, user_name: '豆豆妈', publish_time: '刚刚', discuss_desc: '早' }
/**
 * Starts from bare and overrides it; user_id and publish_time are what remains.
 */
const full: CirclePost = {
  ...bare,
  discuss_id: 3001,
  user_name: '住在青澜湖东岸每天早起沿着步道骑车的小禾和她的两只猫',
  user_pic: pictures[0],
  is_top: 1,
  share_cover_pic: pictures[1],
  topic_info: [{ topic_id: 703, topic_name: '#周末去哪玩#' }],
  discuss_desc: '青澜湖的步道全线通了！早上七点去人最少，湖面起雾特别美，骑车一圈大概四十分钟。',
  discuss_pics: pictures,
  review_num: 36,
  praise_num: '12180',
  share_num: 12,
  publish_address: '青澜湖东岸步道',
}

export const CirclePostCard = () => (
  <>
    <Card groupInfo={full} jumpType={JumpType.navigate} showPinned />
    <Card groupInfo={bare} />
  </>
)
