import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

export const highValueGuideFields = {
  high_value_guide: record({
    /** 1 when the member is offered something. */
    show: number,
    /** The group of the experiment; absent counts as 0. */
    ab: number,
    data: record({ pay_button_text: text }),
  }),
}

const highValueGuide = record(highValueGuideFields)

export interface HighValueGuide extends Shaped<typeof highValueGuide> {}

/** Whether a membership is offered in a scene, such as "addfr_request_accept". */
export const getHighValueGuide = (query: { scene?: string; [field: string]: unknown }) =>
  kt_get('sdk/member/get_high_value_guide', { ...query }, AppConfig.node).then(readAs(highValueGuide))
