/*
 * Asks the server for overseas posts and for the countries to choose from, and tells it which
 * country was chosen. The country list is read through a record, while the answer to a saved
 * choice is handed on as it comes.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { askForFeeds } from '@/page/content/feed/list/askForFeeds'

const country = record({ id, name: text }, 'id')
export interface Country extends Shaped<typeof country> {}

interface OverseasFeedParams {
  /** From 0. */
  page?: number
  /** Without one, the server takes the country that it keeps for the member. */
  country_id?: Country['id']
}

/**
 * Given params are spread last, so `{ page: 2 }` replaces the 0.
 */
export const getFeedListApi = (params: OverseasFeedParams = {}) =>
  askForFeeds('feed/v6/overseas/feeds', { page: 0, ...params })

export const getCountrysApi = () =>
  kel_get('feed/v6/overseas/overseas_country_list').then(readAs(record({ data: listOf(country) })))

export const saveCountryApi = (country_id: Country['id']) =>
  kel_get('feed/v6/overseas/update_overseas_country', { country_id })
