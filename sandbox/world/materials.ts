import { screenRoute } from '@/core/navigation/screenRoute'
import { bannerUrl } from '../api/pictures/urls'

/** So many days from now, as the server writes it. */
const daysFromNow = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 19).replace('T', ' ')

const belt = (webcid: number, [begin, end]: [number, number], fields: object) => ({
  webcid: String(webcid),
  begin_time: daysFromNow(begin),
  end_time: daysFromNow(end),
  target: screenRoute('CompanyIndex', { webcid, default_tab: 2, fr: 'company_belt' }),
  text: '秋招进行中，本周四晚有线上宣讲',
  ...fields,
})

const strip = [1029, 132] as const

/** In three looks; those of two companies are still to come, or over. */
const belts = {
  list: [
    belt(301, [-3, 30], { style: '1', bg_color: '#FFF3DC', text_color: '#8A5A00' }),
    belt(301, [-30, 60], { style: '3' }),
    belt(302, [-3, 30], { style: '2', bg_image: bannerUrl('dusk', '', '', strip), text_color: '#FFFFFF' }),
    belt(303, [-3, 30], {
      style: '3',
      bg_color: '#F2D6C9',
      bg_image: bannerUrl('tea', '新品试喝，本周五下午', '', strip),
    }),
    belt(304, [5, 30], { style: '1', bg_color: '#E3F1DA', text_color: '#2F5A16' }),
    belt(305, [-30, -5], { style: '1', bg_color: '#FBE9C8', text_color: '#7A4E00' }),
  ],
}

/** Documents of the file host, by their path. The grey ones are on trial. */
export const materials: Record<string, object> = {
  'd/kelya_material_prod/holiday.json': { title: '中秋快乐', color: '#E8A33D' },
  'd/kelya_material_grey/holiday.json': { title: '国庆快乐', color: '#D5302F' },
  'd/kelya_material_prod/835.json': belts,
  'd/kelya_material_prod/833.json': belts,
}
