/** Where the files of 360 Reality Audio lie, at the service and on the phone. */
import { BUCKET_BASE_URL } from '../../Content/rudi360ra';
import { documentPath } from '../AppService/fileUtils';
import { joinUrl } from '../AppService/http';

export const BUCKET_KEY_ENABLED_COUNTRY = 'servicelist/sp_country.csv';
export const BUCKET_KEY_INFOS = 'servicelist/sp_infos.yaml';
const BUCKET_KEY_ICONS = 'servicelist/icons';
const DEVICE_PARAM_FILE_NAME = 'aes_eq_coef.ba';

/** Holds all that the feature keeps in files. */
export const RUDI_360RA_DIR_PATH = documentPath('360ra');
export const HRTF_FILE_PATH = `${RUDI_360RA_DIR_PATH}/hrtf.riff`;
export const SERVICE_LIST_DIR_PATH = `${RUDI_360RA_DIR_PATH}/servicelist`;
export const ENABLED_COUNTRY_FILE_PATH = `${SERVICE_LIST_DIR_PATH}/sp_country.csv`;
export const APP_INFOS_FILE_PATH = `${SERVICE_LIST_DIR_PATH}/sp_infos.yaml`;

/** Whether a name from the service can be one step of an address; no encoding tames dots. */
export const isSegment = (name: unknown): name is string =>
  typeof name === 'string' && !['', '.', '..'].includes(name);

export const iconUrl = (fileName: string | undefined): string | undefined =>
  isSegment(fileName)
    ? joinUrl(BUCKET_BASE_URL, BUCKET_KEY_ICONS, encodeURIComponent(fileName))
    : undefined;

export const rudi360raDeviceParamUrl = (modelName: string): string =>
  joinUrl(BUCKET_BASE_URL, 'deviceparameter', modelName.toLowerCase(), DEVICE_PARAM_FILE_NAME);
