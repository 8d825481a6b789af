import { useState } from 'react'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { useLoad, useRows } from '@/hooks/useLoad'
import { isOne, isSame, type Id } from '@/utils/values'

/** An expert's advice, as its page gets it. */
export interface ConsultingService {
  id?: Id
  /** Under which the expert's certificates are listed. */
  service_id?: Id
  title?: string
  desc?: string
  cover_pic?: string
  pic?: string
  sound_src?: string
  /** Its length, as a text. */
  sound_time?: string
  goods_price?: Id
  market_price?: Id
  service_price?: Id
  classify_name?: string
  user_name?: string
  employment_name?: string
  consulting_service_num?: Id
  address_info?: string
  service_type_id?: Id
  service_type_name?: string
  service_business_name?: string
  service_guarantee?: { guarantee_name?: string; is_select?: Id }[]
  position_name?: string
  education_name?: string
  company_name?: string
  advice?: string
  is_collect?: Id
}

/** A class of the expert's services. */
export interface ServiceClass {
  id: Id
  /** The service behind it. */
  service_id: Id
  classify_name?: string
  /** 1 for that of the service from which was asked. */
  is_select?: Id
  /** Of the first level: the heading of those below. */
  child_classify_name?: string
}

interface Chosen {
  one_level_id: Id
  /** That stands for the first level. */
  service_id: Id
  two?: ServiceClass
}

/**
 * An expert's service, and the way to their others: each pair of classes has its own, with its own price. Until `open`
 * nobody asks for classes.
 */
export function useServiceChoice(id: Id) {
  const [isOpen, setIsOpen] = useState(false)
  const [quantity, setQuantity] = useState('1')
  const [chosen, setChosen] = useState<Chosen>()
  const when = !!chosen
  const { one_level_id, service_id = id } = chosen ?? {}

  const ones = useRows(
    () => ProfessionalServicesApi.getClassifyLevelOneList<ServiceClass[]>({ service_id: id }),
    [id],
    { when },
  )
  const twos = useRows(
    () => ProfessionalServicesApi.getClassifyLevelTwoList<ServiceClass[]>({ service_id, one_level_id }),
    [service_id, one_level_id],
    { when },
  )
  const only = twos.data.length === 1 ? twos.data[0] : undefined
  const two = chosen?.two ?? only ?? twos.data.find((one) => isOne(one.is_select))
  const wanted = String(two?.service_id ?? service_id) // a link has texts, the server's classes have numbers
  const service = useLoad(
    () => ProfessionalServicesApi.getPublishServiceInfo<ConsultingService>({ id: wanted }),
    [wanted],
    { onReturn: true, showsRefusal: true },
  )
  const [shown, setShown] = useState<ConsultingService>(service.data)
  if (service.state === 'ready' && service.data !== shown) setShown(service.data)

  function reload() {
    service.reload()
    ones.reload()
    twos.reload()
  }

  return {
    service,
    /** What the page shows behind the choice, until the chosen service is here. */
    shown,
    reload,
    ones,
    one: ones.data.find((one) => isSame(one.id, one_level_id)),
    twos,
    two,
    quantity,
    setQuantity,
    isOpen,
    open() {
      setIsOpen(true)
      setChosen((before) => before ?? { one_level_id: service.data.service_type_id ?? '', service_id: id })
    },
    /** If the chosen service has failed to load, the first one comes back. */
    close() {
      setIsOpen(false)
      if (service.state === 'failed') setChosen(undefined)
    },
    chooseOne: (one: ServiceClass) =>
      isSame(one.id, one_level_id) || setChosen({ one_level_id: one.id, service_id: one.service_id }),
    chooseTwo: (two: ServiceClass) => setChosen((before) => before && { ...before, two }),
  }
}

export type ServiceChoice = ReturnType<typeof useServiceChoice>
