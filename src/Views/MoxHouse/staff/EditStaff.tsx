import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { PhoneRow } from '@/components/forms/PhoneField'
import { TextRow } from '@/components/forms/TextRow'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { PortraitUploader } from '@/components/upload/PortraitUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { AgentStatus } from '@/utils/numberings'
import { int, isSame, listOf, type Id } from '@/utils/values'

const empty = {
  agent_pic: '',
  agent_name: '',
  agent_phone: '',
  main_area: '',
  main_quarters: '',
  value_added_services: '',
  working_years: '',
  qualification: [] as string[],
  agent_status: AgentStatus.working as Id,
}

const STATES = [
  [AgentStatus.working, t('beOnTheJob')],
  [AgentStatus.left, t('leaveOffice')],
] as const

const ORDINARY = 2

interface Params {
  agent_id: Id
  /** 1 who answers for the agency, 2 anybody else. */
  is_manager?: Id
}

/** Who answers for the agency keeps their name and phone, and hands that role on before they leave. */
export default function EditStaff({ agent_id, is_manager }: Params) {
  const isOrdinary = int(is_manager) === ORDINARY
  const editing = useEditForm(
    {
      empty,
      load: () => HouseAgencyApi.agentDetail<typeof empty>({ agent_id }),
      toForm: (agent) => ({ ...agent, qualification: listOf(agent.qualification) }),
      save: (form) =>
        HouseAgencyApi.editIntermediaryAgentInfo({ ...form, agent_id, qualification: form.qualification.join(',') }),
      after(_, leave) {
        toast('上传成功')
        leave()
      },
    },
    [agent_id],
  )
  const { form, change, typed, choice, pictures } = editing

  return (
    <FormPage editing={editing} title="确定">
      <PortraitUploader title="工作照片" uri={form.agent_pic} imageAdd={(agent_pic) => change({ agent_pic })} />
      <TextRow title="姓名" editable={isOrdinary} {...typed('agent_name')} />
      <PhoneRow title="电话" editable={isOrdinary} {...typed('agent_phone')} />
      <TextRow title="主营区域" {...typed('main_area')} />
      <TextRow title="主营小区" {...typed('main_quarters')} />
      <TextRow title="增值服务" placeholder="请填写( 可填写多个服务 )" {...typed('value_added_services')} />
      <TextRow title="服务年限" {...typed('working_years')} />
      <FormPart title="从业资质">
        <MultiImageUploader {...pictures('qualification')} />
      </FormPart>
      <FormRow title="当前状态">
        <Radios>
          {STATES.filter(([status]) => isOrdinary || isSame(status, form.agent_status)).map(([status, label]) => (
            <Radio key={status} label={label} {...choice('agent_status', status)} />
          ))}
        </Radios>
      </FormRow>
    </FormPage>
  )
}
