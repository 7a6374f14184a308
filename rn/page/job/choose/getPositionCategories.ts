import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** The tree of all positions, on three levels. */
export const getPositionCategories = (query: object = {}) =>
  kel_get('other/v5/position_category', query, AppConfig.online_url)
