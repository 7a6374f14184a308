import collect from '@/resource/kit/bar/collect.png'
import collected from '@/resource/kit/bar/collected.png'
import back from '@/resource/kit/icon/back.png'
import chats from '@/resource/kit/icon/chats.png'
import close from '@/resource/kit/icon/close.png'
import more from '@/resource/kit/icon/more.png'
import search from '@/resource/kit/icon/search.png'
import share from '@/resource/kit/icon/share.png'

/** The icons of title bars. They take the bar's ink; a page's own pictures keep their colours. */
export const DefaultIcons = { back, more, share, close, chats, collect, collected, search }
