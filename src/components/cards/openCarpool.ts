/*
 * Opens a carpool's detail page by its id and type.
 */
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

export const openCarpool = ({ id, type }: { id: Id; type: Id }) =>
  NavigationService.navigate('CarpoolDetail', { id, type })
