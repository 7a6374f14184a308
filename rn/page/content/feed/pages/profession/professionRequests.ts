/*
 * Asks the server for the posts of a profession, page by page, and for the professions to choose
 * from. The latter are read through a record before the caller gets them.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { askForFeeds } from '@/page/content/feed/list/askForFeeds'

const profession = record({ id, title: text }, 'id')
export interface Profession extends Shaped<typeof profession> {}

interface ProfessionFeedParams {
  /** From 0. */
  page?: number
  profession_id?: number | string
  /** The post that stands first, such as the one by which the member came. */
  top_content_id?: string
  top_content_type?: string
}

/**
 * Called without params, it asks for page 0 and names no profession.
 */
export const getProfessionFeedListApi = (params: ProfessionFeedParams = {}) =>
  askForFeeds('feed/v6/same_profession/feeds', { page: 0, ...params })

export const getAllProfessionsApi = () =>
  kel_get('feed/v6/same_profession/profession_list').then(readAs(record({ data: listOf(profession) })))
