import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFormState } from '@/common/components/fields/formState';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { WIDTH } from '@/core/utils/sizing';
import { QuyTrinhDong } from '@/forms/quyTrinhDong/QuyTrinhDong';
import { RenderItemValue } from '@/forms/quyTrinhDong/views/RenderItemValue';
import type { Declaration } from '@/network/records/processes';
import { HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

import { catalogues, requestFields, researchType } from './sampleRequest';

/** The forms that a server describes: a student's request, which can be read and changed again, and a research work. */
export default function ProcessFormGallery() {
  const [isResearch, setIsResearch] = useState(false);
  const [declared, setDeclared] = useState<Declaration>({});
  const [isRead, setIsRead] = useState(false);
  useEffect(() => dispatch(appActions.setdanhMucNCKH(catalogues)), []);

  return (
    <FormScroll>
      <HStack space={2} px={4} pb={4}>
        <Button flex={1} variant={isResearch ? 'outline' : 'solid'} onPress={() => setIsResearch(false)}>
          Đơn từ
        </Button>
        <Button flex={1} variant={isResearch ? 'solid' : 'outline'} onPress={() => setIsResearch(true)}>
          Nghiên cứu
        </Button>
      </HStack>
      {isResearch ? (
        <ResearchWork />
      ) : isRead ? (
        <Declared declared={declared} onEdit={() => setIsRead(false)} />
      ) : (
        <Request
          declared={declared}
          onDeclare={(next) => {
            setDeclared(next);
            setIsRead(true);
          }}
        />
      )}
    </FormScroll>
  );
}

const student = { hoTen: 'Nguyễn Văn An' };

function Request({ declared, onDeclare }: { declared: Declaration; onDeclare: (declared: Declaration) => void }) {
  const form = useFormState();
  const declare = form.submit((values) =>
    onDeclare(Object.fromEntries(Object.entries(values).map(([ma, value]) => [ma, { value }]))),
  );
  return (
    <QuyTrinhDong control={form} formKhaiBao={requestFields} defaultValue={student} formData={declared} invisible>
      <BaseButtonNB width={WIDTH(140)} title={translate('tavlo:Declare')} onPress={declare} />
    </QuyTrinhDong>
  );
}

function Declared({ declared, onEdit }: { declared: Declaration; onEdit: () => void }) {
  const fields = requestFields.map((field) => ({ ...field, value: declared[field.ma] }));
  return (
    <View style={styles.rows}>
      {fields.map((field, index) => (
        <RenderItemValue key={field.ma} item={field} index={index} formKhaiBaoWithValue={fields} />
      ))}
      <BaseButtonNB width={WIDTH(140)} title={translate('tavlo:Edit')} onPress={onEdit} />
    </View>
  );
}

function ResearchWork() {
  const form = useFormState();
  return (
    <QuyTrinhDong
      control={form}
      formKhaiBao={researchType.cauHinhLoaiHinh}
      loaiHinh={researchType}
      titleButton={translate('tavlo:Save')}
      onPress={form.submit(() => {})}
    />
  );
}

const styles = StyleSheet.create({ rows: { width: WIDTH(343), alignSelf: 'center' } });
