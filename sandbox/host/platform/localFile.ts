/** On iOS the files of the phone have addresses. The desk's server has them under their paths. */
export const localFile = (address = '') => address.replace(/^file:\/\//i, '')
