import type { Id } from '@/utils/values'

// Who brings homes and people together, as a row of their list.

export interface Agency {
  intermediary_id: Id
  logo?: string
  name?: string
  house_num?: Id
  agent_num?: Id
  service_num?: Id
  house_position?: string
  address_info?: string
  distance?: Id
  lng?: Id
  lat?: Id
}

export interface Agent {
  agent_id: Id
  agent_pic?: string
  agent_name?: string
  agent_phone?: string
  service_num?: Id
  /** Whom they work for. */
  intermediary_name?: string
  main_area?: string
}

export type Broker = Agency | Agent

export const isAgent = (broker: Broker): broker is Agent => 'agent_id' in broker
