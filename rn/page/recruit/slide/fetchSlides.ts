import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { getRecommendTalents } from '@/page/recruit/slide/slideApi'

/** All talents of a slide list, for `usePagedList`. How they can be phoned comes later. */
export async function fetchSlides(_page: number, question: Parameters<typeof getRecommendTalents>[0]) {
  const { list, msg } = await getRecommendTalents(question)
  addPhoneStates(list, { tellsRefusal: false })
  return [{ list, extra: { msg }, remain: 0 }, 1] as const
}
