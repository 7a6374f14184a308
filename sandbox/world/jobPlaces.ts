/** Where jobs are, by province. Those that are a city themselves have districts. */
export const jobPlaces: Record<string, readonly string[]> = {
  北京: ['朝阳', '海淀', '东城', '丰台'],
  上海: ['浦东', '徐汇', '静安', '杨浦'],
  天津: ['和平', '南开', '滨海'],
  重庆: ['渝中', '江北', '渝北'],
  广东: ['深圳', '广州', '东莞', '佛山'],
  浙江: ['杭州', '宁波', '绍兴', '温州'],
  江苏: ['南京', '苏州', '无锡'],
  四川: ['成都', '绵阳'],
  // It has a town by the name of a district of Beijing.
  辽宁: ['沈阳', '大连', '朝阳'],
  湖北: ['武汉', '宜昌'],
  湖南: ['长沙', '株洲'],
  安徽: ['合肥', '芜湖'],
  香港: ['香港'],
  海外: ['新加坡', '日本'],
}

export const provinceOf = (city: string) =>
  Object.keys(jobPlaces).find(province => province === city || jobPlaces[province]?.includes(city)) ?? city
