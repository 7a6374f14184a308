/** Documents of the file host, by their path. The grey ones are on trial. */
export const materials: Record<string, object> = {
  'd/kelya_material_prod/holiday.json': { title: '中秋快乐', color: '#E8A33D' },
  'd/kelya_material_grey/holiday.json': { title: '国庆快乐', color: '#D5302F' },
}
