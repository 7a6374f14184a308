import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** Whether others see the gifts that the member has got. */
export async function setGiftWall(on: boolean) {
  await kel_get('/n/platform/api/gift/set-gift-wall', { value: Number(on) }, AppConfig.node, { outlivesPage: true })
}
