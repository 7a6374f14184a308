import { openNodePage } from '@/core/navigation/openers/openNodePage'

interface Options {
  cid?: string | number
  company?: string
  from?: string
  exp_id?: string | number
  type?: string
  rec_cnt?: string | number
  rec_time?: string | number
  remainNum?: number
  start_date?: string
  end_date?: string
  sid?: string | number
  school?: string
}

/** Opens a stack of cards: people from one company or school, to be added or passed over. */
export function openRecommendCardPage(options: Options) {
  const { cid, company, from, exp_id = '', start_date, type = 'work', rec_cnt = '', rec_time = '' } = options
  const { remainNum, sid, end_date, school } = options
  openNodePage(
    'network/contact/recommended_into_tinder_card',
    { cid, company, fr: from, exp_id, start_date, type, rec_cnt, rec_time, remainNum, sid, end_date, school },
    { flag: false },
  )
}
