import close from '@/resource/kit/bar/cross.png'
import back from '@/resource/kit/icon/back.png'
import more from '@/resource/kit/icon/more.png'
import share from '@/resource/kit/icon/share.png'

/** The icons of title bars. They take the bar's ink; a page's own pictures keep their colours. */
export const DefaultIcons = { back, more, share, close }
