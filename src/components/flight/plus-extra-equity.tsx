import { Fragment, useState } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightBrand } from '@/services/types/flight/search';
import { themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { fareCardStyles as styles } from './fare-card-styles';

interface PlusExtraEquityProps {
  privilege: NonNullable<FlightBrand['privilege']>;
  isAlwaysOpen?: boolean;
}

/** Extra benefits of a fare for members of a level. */
export function PlusExtraEquity({ privilege, isAlwaysOpen = false }: PlusExtraEquityProps) {
  const [isOpen, setIsOpen] = useState(isAlwaysOpen);
  const { memberName, shortDec = [] } = privilege;
  const title = (
    <>
      <Icon type="icon-plusquanyi" size={16} color={themes.$plusColor} />
      <FormattedMessage
        id="flights.fare.extraRights"
        defaultMessage="{level}额外权益"
        values={{ level: memberName }}
        style={styles.plusExtraTitle}
      />
    </>
  );
  return (
    <View style={styles.plusExtraEquityContainer}>
      {isAlwaysOpen ? (
        <View style={styles.plusExtraHead}>{title}</View>
      ) : (
        <PressArea aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.plusExtraHead}>
          {title}
          <View style={styles.plusExtraToggle}>
            {isOpen ? (
              <FormattedMessage
                id="flights.fare.less"
                defaultMessage="收起"
                style={styles.plusExtraToggleText}
              />
            ) : (
              <FormattedMessage
                id="app.trip.details"
                defaultMessage="查看详情"
                style={styles.plusExtraToggleText}
              />
            )}
            <Icon type={isOpen ? 'icon-up' : 'icon-down'} size={12} color={themes.$colorBtnText} />
          </View>
        </PressArea>
      )}
      {isOpen && shortDec.length > 0 ? (
        <View style={styles.plusExtraList}>
          {shortDec.map((right, index) => (
            <Fragment key={right}>
              {index > 0 ? <View style={styles.plusExtraDivide} /> : null}
              <Text style={styles.plusExtraItem}>{right}</Text>
            </Fragment>
          ))}
        </View>
      ) : null}
    </View>
  );
}
