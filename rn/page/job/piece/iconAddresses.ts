/*
 * Turns bundled pictures into addresses that can serve as the `uri` of an image. The work is done
 * once, when the module is first loaded.
 */
import { getResourceUri } from '@/core/share/getResourceUri'
import news from '@/resource/job/piece/news.png'
import newsActive from '@/resource/job/piece/newsActive.png'
import collect from '@/resource/kit/bar/collect.png'
import collected from '@/resource/kit/bar/collected.png'
import back from '@/resource/kit/icon/back.png'
import close from '@/resource/kit/icon/close.png'
import down from '@/resource/kit/icon/down.png'
import emptyPage from '@/resource/kit/state/emptyPage.png'

/**
 * The `iconAddresses` sample walks over all exports here and draws them as images, so an export
 * that is no address would appear there as a broken picture.
 */
export const ICON_TITLE_BAR_RETURN = getResourceUri({ url: back })
export const ICON_CLOSE = getResourceUri({ url: close })
export const ICON_DOWN = getResourceUri({ url: down })
export const ICON_COLLECTED = getResourceUri({ url: collected })
export const ICON_ADD_COLLECT = getResourceUri({ url: collect })
export const ICON_NEWS = getResourceUri({ url: news })
export const ICON_NEWS_ACTIVE = getResourceUri({ url: newsActive })
export const IMAGE_PAGE_EMPTY = getResourceUri({ url: emptyPage })
