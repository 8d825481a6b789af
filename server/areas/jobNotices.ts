// What the recruitment line makes known on its home.
import { CommonApi } from '@/api/CommonApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { serve, TopLevel } from '../answers'
import { linkTo } from '../records/links'
import { byId, timeOf, timeText } from '../region'
import { platform } from '../region/users'

interface Notice {
  id: number
  /**
   * A distance from now in days with a time of day: "-2d 09:00" is nine o'clock two days ago. It
   * is resolved for each request, so the notices never grow old.
   */
  at: string
  title: string
  desc: string
  /**
   * Each becomes one HTML paragraph. The text goes in unescaped, which lets the strong tag work
   * but means that a bare angle bracket would be read as markup.
   */
  paragraphs: string[]
  /** Without one the platform alone stands for it. */
  author?: string
  /** The line that its title opens. */
  line?: string
}

/**
 * Ids must stay unique, since the detail is looked up by the id that the list sends.
 */
const NOTICES: Notice[] = [
  {
    id: 1,
    at: '-2d 09:00',
    title: '云杉街道家门口招聘会正在丰和广场一楼举行，免费入场',
    desc: '十二家单位，走着就能上班',
    paragraphs: [
      '招聘会设在丰和广场一楼大厅，上午九点到下午五点，找工作的不收任何费用。',
      '<strong>要带什么</strong>：身份证就行。现场有人帮忙写简历，写完免费打印两份。',
      '来不了的，点上面的标题，可以在手机上看到参加的单位和职位。',
    ],
    author: '云杉街道',
    line: '招聘会',
  },
  {
    id: 2,
    at: '-1d 15:30',
    title: '青澜制造业技工专场下周开始，现场可以实操',
    desc: '有证的带证，没证的带手',
    paragraphs: [
      '车工、缝纫工、电梯维保最缺人。职校实训车间当天开放，可以现场操作给厂里看。',
      '食堂中午照常开，十二块一餐。',
    ],
    author: '青澜街道办事处',
  },
  {
    id: 3,
    at: '-6d 10:00',
    title: '求职不收费：要求先交押金、培训费的，请立即举报',
    desc: '遇到收费的招聘，先别转账',
    paragraphs: [
      '正规单位招人，不收报名费、押金、服装费，也不扣身份证。',
      '遇到这样的职位，在职位页点“举报”，我们当天核实；已经转了钱的，请同时报警。',
    ],
  },
  {
    id: 4,
    at: '-12d 11:20',
    title: '毕业两年内的青年，可以申请求职补贴',
    desc: '每人一次，材料只要三样',
    paragraphs: [
      '在本区找工作、毕业不满两年的，可以申请一次求职补贴。',
      '带上身份证、毕业证和求职登记表，到街道便民窗口办理，十五个工作日内到账。',
    ],
    author: '临禾区人力资源服务窗口',
  },
]

serve(CommonApi.getRecruitmentsList, () => new TopLevel({ list: NOTICES.map(({ id, title }) => ({ id, title })) }))

serve(LocalInformationApi.recruitmentDetail, ({ id }) => {
  // Takes out the fields that are reworked below, so that only id, title and desc pass through
  // unchanged.
  const { at, paragraphs, author, line, ...notice } = byId(NOTICES, id)
  // Sixteen characters are the length of YYYY-MM-DD HH:mm, which leaves out the seconds.
  const time = timeText(timeOf(at)).slice(0, 16)
  // A notice without an author still gets a name to fill the field, but is_show_author 2 goes with
  // it. One without a line gets jump_id 0 in place of a link.
  return {
    ...notice,
    content: paragraphs.map((text) => `<p>${text}</p>`).join(''),
    author: author ?? '管理员',
    is_show_author: author ? 1 : 2,
    platform_name: platform.name,
    send_time: time,
    publish_time: time,
    ...(line ? linkTo({ line }) : { jump_id: 0 }),
  }
})
