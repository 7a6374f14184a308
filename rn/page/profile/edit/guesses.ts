import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

// What the server guesses of a job from what was typed.

const industry = record({
  data: record({ pf_lv1_code: text, pf_lv2_code: text, pf_lv1_name: text, pf_lv2_name: text }),
})

/** The industry of a company. */
export const getProfessionApi = async (_context: unknown, company: string, cid?: number | string) =>
  (await kel_get('other/v5/predict_profession_by_cname', { cid, company }).then(readAs(industry))).data ?? {}

const category = record({ data: record({ level3: record({ name: text, code: text }) }) })

/** The category of a position. */
export const getPositionLv3Api = async ({ auth_info }: Pick<PageContextValue, 'auth_info'>, position: string) => {
  const query = { u: auth_info.u, position }
  const reply = await kel_get('other/v5/predict_category_by_position?', query, AppConfig.online_url)
  return readAs(category)(reply).data ?? {}
}
