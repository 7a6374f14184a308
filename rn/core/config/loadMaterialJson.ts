import { AppConfig } from '@/core/config/AppConfig'
import { scriptFetch } from '@/core/request/scriptFetch'

const folders = { online: 'd/kelya_material_prod/', grey: 'd/kelya_material_grey/' }

/** A material document of the file host. One that reports an error is empty. */
export async function loadMaterialJson<Material extends object>(
  name: string,
  env: keyof typeof folders = 'grey',
): Promise<Partial<Material>> {
  const folder = folders[env]
  const response = await scriptFetch(folder ? `${AppConfig.file_cdn}${folder}${name}.json` : '')
  const document: Partial<Material> & { error?: unknown } = await response.json()
  return document.error ? {} : document
}
