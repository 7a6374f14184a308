import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** Whom the network recommends outside of its own tab, as the server tells it. */
export const fetchRecommendList = () => kel_get('/n/platform/api/network/recommend', {}, AppConfig.node)
