import { commerce, json, middleware, quiet, site } from './calls';

/** Layouts, content pages, forms, support and the inbox. */
export const contentEndpoints = {
  appDecorateHomeApi: middleware.get('/appDecorate/home'),
  appDecorateExpressApi: middleware.get('/appDecorate/express'),
  appDecorateTypeListAPI: middleware.get('/appDecorate/types'),
  getLanding: commerce.get(`${site}/cms/landing?fields={fields}&pageType={pageType}&pageLabelOrId={pageLabelOrId}`),
  advertisementListAPI: middleware.get('/advertisement/list'),
  // The services add "&pageLabelOrId=" and "&code=" to the paths that end in a query.
  cmsPagesAPI: commerce.get(`${site}/cms/pages?fields={fields}&pageType={pageType}`),
  cmsPageApi: commerce.get(`${site}/cms/pages`),
  cmsContentPagesAPI: commerce.get(`${site}/cms/contentPages?pageType={pageType}`),
  cmsComponentsAPI: commerce.get(
    `${site}/cms/components?fields={fields}&componentIds={componentIds}&pageSize={pageSize}`,
  ),
  cmsStoreServiceComponentsAPI: commerce.get(`${site}/cms/components/storeService/{id}`),
  cmsPromotionBarTabComponentAPI: commerce.get(`${site}/cms/components/promotionBarTab`),
  componentsComponentIdAPI: commerce.get(`${site}/cms/components/{{componentId}}`),
  pageComponentsListApi: middleware.get('/pageComponent/list?keyType={keyType}'),
  discoverComponentsListApi: middleware.get('/pageComponent/discover'),
  staticContentListAPI: middleware.get('/staticContent/list'),
  contactUsListAPI: middleware.get('/contactUs/list'),
  faqAPI: middleware.get('/faq/list'),
  getVideoShareList: middleware.get('/videoShare/list'),
  chatroomConfigListApi: middleware.get('/chatroom/config/{type}'),

  inboxListAPI: middleware.post('/inbox/list', quiet),
  inboxCountAPI: middleware.post('/inbox/count', quiet),
  inboxUpdateAPI: middleware.post('/inbox/update', quiet),

  formsFormIdAPI: commerce.get(`${site}/forms/{formId}?fields={fields}`),
  // A form names the link of each step itself; it replaces "/{submitLink}".
  formStepIdValidateAndPrepareNextStepAPI: commerce.post(`${site}/{submitLink}`, json),
  formStepIdValidateAndPrepareNextStepGetAPI: commerce.get(`${site}/{submitLink}`),
  formStepIdValidateAndPrepareNextStepPutAPI: commerce.put(`${site}/{submitLink}`, json),
  formStepIdValidateAndPrepareNextStepPatchAPI: commerce.patch(`${site}/{submitLink}`, json),
  formStepIdValidationAPI: commerce.post(`${site}/forms/{{formId}}/steps/{{formStepId}}/validate`, json),
  getFieldOption: commerce.get(`${site}/fieldOptions/{Field}`),
  getFieldOptionByParentValue: commerce.get(`${site}/fieldOptions/{fieldName}/parents/{parentValue}`),
  getCaptcha: commerce.get(`${site}/captcha`),
  submitContactUsFormAPI: commerce.post(`${site}/contactUs`, json),
};
