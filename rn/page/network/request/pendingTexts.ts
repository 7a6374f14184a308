interface Pending {
  redNum: number | null
  total?: number
  isUIV7?: boolean
}

/** What stands beside the title of the requests. */
export function getTopTip({ redNum, total = 0, isUIV7 }: Pending) {
  if (redNum !== null && redNum >= 1) return '新请求'
  if (isUIV7 && total === 0) return '暂无待处理请求'
  return total >= 2 ? `全部${total > 99 ? '99+' : total}个请求` : '管理我的请求'
}
