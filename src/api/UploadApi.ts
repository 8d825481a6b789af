import { post } from './client/operation'

export const UploadApi = {
  uploadImg: post<string>('/api/Common/uploadImg'),
  uploadVideo: post<string>('/api/Common/uploadVideo'),
  uploadImgFile: post<string>('/api/Common/addFlowUploadImg'),
}
