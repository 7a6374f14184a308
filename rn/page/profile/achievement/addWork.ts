import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** Works are added and edited on a web page. */
export const addWork = () => openNodePage('contact/edit_atlas', {}, { title: '添加作品' })
