/** On which side of a service or a product the member stands. */
export const IDENTITY_OPTIONS = [
  { id: 1, label: '我是供给方', description: '提供这项服务/产品' },
  { id: 2, label: '我是需求方', description: '需要这项服务/产品' },
] as const
